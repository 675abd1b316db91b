exports.wrapped = (text) => text
