/** The same port each time keeps users signed in. If it is taken, any free port is used. */
const USUAL_APP_PORT = 8180;

const listen = (server, port) =>
	new Promise((resolve, reject) => {
		server.once("error", reject);
		server.listen(port, "127.0.0.1", () => {
			server.off("error", reject);
			resolve(`http://127.0.0.1:${server.address().port}`);
		});
	});

/** Starts a server for the app's page, for this machine only. Resolves with its address. */
export const listenForApp = (server) =>
	listen(server, USUAL_APP_PORT).catch(() => listen(server, 0));

/**
 * Adds the service's address to the page, so that one build works with every service. It also declares that
 * there is no icon, which browsers would request.
 */
export const addServiceAddress = (page, service) =>
	page.replace(
		"<head>",
		`<head><script>briskoService=${JSON.stringify(service)}</script><link rel="icon" href="data:,">`,
	);
