// Replaces the bundler's `require.context` in tests.
const { readdirSync } = require("node:fs");
const { join } = require("node:path");

const root = join(__dirname, "../../src");
const files = readdirSync(root, { recursive: true }).filter((file) =>
	file.endsWith("/messages.es.ts"),
);
exports.spanishTexts = Object.assign({}, ...files.map((file) => require(join(root, file)).default));
