/**
 * Replaces a library that finds links in plain text. The assistant's texts don't need it, and it takes half a
 * megabyte of memory.
 */
module.exports = class {};
