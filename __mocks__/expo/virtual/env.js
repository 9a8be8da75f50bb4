// The compiler turns process.env.EXPO_PUBLIC_X into a read of this module, whose own file Node cannot load as it is.
module.exports = { env: process.env };
