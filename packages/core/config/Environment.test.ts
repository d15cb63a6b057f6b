// Sets the variables before loading the settings, which are read once at load; 'TRUE' and '1'
// leave flags off.
test('a flag is on for the exact text "true" alone', () => {
  Object.assign(process.env, { RN_DEBUG: 'true', USE_API_MOCKS: 'TRUE', INT_SERVICES_IN_QA: '1', ENVIRONMENT: 'quality' });
  const { Environment } = jest.requireActual<{ Environment: object }>('./Environment.ts');
  expect(Environment).toMatchObject({ RN_DEBUG: true, USE_API_MOCKS: false, INT_SERVICES_IN_QA: false, ENVIRONMENT: 'quality' });
});
