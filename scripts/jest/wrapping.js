// Both functions return their argument unchanged, neither wrapping nor joining anything.
exports.wrapped = (text) => text
exports.joined = (text) => text
