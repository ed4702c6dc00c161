// Replaces the bundler's `require.context` in tests.
const { existsSync, readdirSync } = require("node:fs");
const { join } = require("node:path");

const root = join(__dirname, "../../src/features");
exports.featureRoutes = readdirSync(root)
	.map((feature) => join(root, feature, "routes.tsx"))
	.filter(existsSync)
	.flatMap((file) => require(file).routes);
