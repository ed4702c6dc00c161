const { resolve, sep } = require("node:path");

const source = resolve(__dirname, "../../src") + sep;

/** Adds "use strict" to the app's files, as the bundler does: then writing to a frozen object throws in tests too. */
module.exports = ({ types: t }) => ({
	visitor: {
		Program: {
			exit({ node }, { filename }) {
				if (!filename.startsWith(source)) return;
				node.directives.push(t.directive(t.directiveLiteral("use strict")));
			},
		},
	},
});
