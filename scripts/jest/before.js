// Node.js 20 has neither of these, and the GraphQL client looks for both while it loads.
globalThis.WebSocket ??= require("ws");
globalThis.navigator ??= {
	onLine: true,
	language: "en-US",
	languages: ["en-US"],
	userAgent: "jest",
};
