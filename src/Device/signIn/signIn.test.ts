test.each([
  ['Development', true],
  ['Production', false],
])('in a browser the sample accounts are offered in %s: %s', (env, isOffered) => {
  jest.isolateModules(() => {
    jest.doMock('@/Config', () => ({ Config: { ENV: env } }));
    const { signIn } = jest.requireActual<typeof import('.')>('.');
    expect(signIn.offers).toEqual({ google: isOffered, apple: isOffered });
  });
});
