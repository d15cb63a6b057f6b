export const deskStyles = `
.desk { display: flex; flex: 1; gap: 32px; align-items: center; justify-content: center; box-sizing: border-box; height: 100%; padding: 12px; background: #e5e7eb; color: #1f2937; font-size: 13px }
.panel { flex: 0 1 440px; min-width: 0; height: 100%; max-height: 864px; display: flex; flex-direction: column; gap: 14px; overflow-y: auto }
.panel header { display: flex; align-items: baseline; justify-content: space-between }
.panel h1 { font-size: 17px; margin: 0 }
.panel h2 { font-size: 13px; margin: 0 0 6px }
.panel a { color: inherit }
.panel select, .panel input, .panel button { font: inherit; color: inherit; background: #fff; border: 1px solid #cbd5e1; border-radius: 6px; padding: 5px 8px; min-width: 0; box-sizing: border-box }
.panel input { width: 100% }
.panel input:invalid { border-color: #b91c1c }
.launch { display: grid; grid-template-columns: repeat(auto-fill, minmax(130px, 1fr)); gap: 8px }
.launch label { display: flex; flex-direction: column; gap: 3px; min-width: 0 }
.launch .props { grid-column: 1 / -1 }
.row { display: flex; flex-wrap: wrap; gap: 6px }
.screens { margin: 0 0 6px; padding-left: 18px }
.screens code { display: block }
.customer { flex: 1 }
.sound { align-items: center; gap: 16px }
.sound label { display: flex; align-items: center; gap: 6px }
.panel .sound input { width: auto; padding: 0 }
.services { display: flex; flex-direction: column; gap: 4px; margin-top: 6px; max-height: 162px; overflow: auto }
.services label { display: flex; justify-content: space-between; align-items: center; gap: 8px; overflow-wrap: anywhere }
.services select { flex: none; width: 140px }
.calls { display: flex; flex-direction: column; flex: 1 0 140px; min-height: 0 }
.calls ol { margin: 0; padding: 0; list-style: none; overflow: auto; flex: 1; background: #fff; border-radius: 8px }
.calls ol:empty::after { content: 'Nothing yet'; display: block; padding: 8px 10px; color: #6b7280 }
.calls li { padding: 8px 10px; border-bottom: 1px solid #e5e7eb }
.calls code { display: block; color: #4b5563; overflow-wrap: anywhere; margin-top: 2px; max-height: 6lh; overflow: auto }
@media (max-width: 700px) { .desk { flex-direction: column; justify-content: flex-start; overflow: auto } .panel { flex: none; width: 100%; height: auto } }
`;
