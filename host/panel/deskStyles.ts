export const deskStyles = `
.desk { display: flex; flex: 1; gap: 32px; align-items: center; justify-content: center; height: 100%; background: #e5e7eb; color: #1f2937; font-size: 13px }
.phone { width: 390px; height: 844px; flex: none; border: 10px solid #111827; border-radius: 44px; background: #fff; box-shadow: 0 20px 50px #11182744 }
.panel { width: 300px; height: 864px; max-height: 100%; display: flex; flex-direction: column; gap: 16px; box-sizing: border-box }
.panel header { display: flex; align-items: baseline; justify-content: space-between }
.panel h1 { font-size: 17px; margin: 0 }
.panel h2 { font-size: 13px; margin: 0 0 6px }
.panel a { color: inherit }
.panel select, .panel input, .panel button { font: inherit; color: inherit; background: #fff; border: 1px solid #cbd5e1; border-radius: 6px; padding: 5px 8px; min-width: 0; box-sizing: border-box }
.grid { display: grid; grid-template-columns: 1fr 1fr; gap: 8px }
.grid label { display: flex; flex-direction: column; gap: 3px; min-width: 0 }
.row { display: flex; gap: 8px }
.services { display: flex; flex-direction: column; gap: 4px; max-height: 170px; overflow: auto }
.services label { display: flex; justify-content: space-between; align-items: center; gap: 8px; overflow-wrap: anywhere }
.calls { display: flex; flex-direction: column; flex: 1; min-height: 0 }
.calls ol { margin: 0; padding: 0; list-style: none; overflow: auto; flex: 1; background: #fff; border-radius: 8px }
.calls li { padding: 8px 10px; border-bottom: 1px solid #e5e7eb }
.calls code { display: block; color: #4b5563; overflow-wrap: anywhere; margin-top: 2px }
@media (max-height: 880px) { .phone { zoom: .8 } .panel { padding: 12px 0 } }
`;
