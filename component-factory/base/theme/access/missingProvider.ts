/**
 * Builds the error that withTheme throws when no theme is in context, with setup advice as its
 * text; it is returned, so the caller does the throwing.
 */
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
component-factory/README.md`;

export const missingProvider = (): Error => new Error(MESSAGE);
