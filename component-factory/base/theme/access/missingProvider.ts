const README = process.env.DESIGN_SYSTEM_README ?? 'component-factory/README.md';

const MESSAGE = `
Your setup is not configured correctly.
Please ensure that the themeProvider is implemented correctly.
Example: 
 return (
   <ThemeProvider theme={Theme}>
      <App />
   </ThemeProvider>
   )
To setup the ThemeProvider, you should pass a valid theme as a prop to the themeProvider.
Make sure that theme is defined and matches one of the available themes in our theme configuration.

Check our readme for more instructions:
${README}`;

export const missingProvider = (): Error => new Error(MESSAGE);
