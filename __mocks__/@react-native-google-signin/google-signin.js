// The package itself ends with an error where there is no phone.
module.exports = { GoogleSignin: {}, isErrorWithCode: () => false, statusCodes: {} };
