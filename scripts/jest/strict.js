const { resolve, sep } = require("node:path");

const source = resolve(__dirname, "../../src") + sep;

/** The bundler makes the app's files strict, where it fails to write into what is frozen: so tests do as well. */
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
