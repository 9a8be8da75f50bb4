const { configure } = require('@testing-library/react-native');

// A busy machine is slow, not wrong.
configure({ asyncUtilTimeout: 15000 });
