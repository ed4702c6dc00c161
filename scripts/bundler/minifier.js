const minify = require("metro-minify-terser");

const letters = "etnsrioaclupdmhfgbvyxkwjqzETNSRIOACLUPDMHFGBVYXKWJQZ_$";
const furtherLetters = `${letters}0123456789`;

/**
 * The nth short name: the same in every module. By itself the minifier picks them by the letters that a
 * module has most of, and what reads alike before packs badly after.
 */
function get(n) {
	let name = letters[n % letters.length];
	for (let rest = Math.floor(n / letters.length); rest > 0; rest = Math.floor(rest / 64)) {
		rest--;
		name += furtherLetters[rest % 64];
	}
	return name;
}

module.exports = (options) =>
	minify({
		...options,
		reserved: [],
		config: { ...options.config, mangle: { ...options.config.mangle, nth_identifier: { get } } },
	});
