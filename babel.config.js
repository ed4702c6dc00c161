// Chooses Babel's plugins by environment: strict.js under test, leanImports.js otherwise.
module.exports = (api) => {
	const testing = api.env("test");
	return {
		presets: ["babel-preset-expo"],
		plugins: testing
			? ["@babel/plugin-transform-dynamic-import", "./scripts/jest/strict.js"]
			: ["./scripts/bundler/leanImports.js"],
	};
};
