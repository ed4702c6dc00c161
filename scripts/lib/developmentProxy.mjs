import { readFile } from "node:fs/promises";
import { createServer, request } from "node:http";
import { addServiceAddress, listenForApp } from "./appServer.mjs";

const isHtml = (header) => /text\/html/.test(header);

/** Passes on the WebSockets that update the page after an edit. */
function forwardWebSocket(serverRequest, browserSocket) {
	serverRequest.end();
	const closeBrowserSocket = () => browserSocket.destroy();
	browserSocket.on("error", () => serverRequest.destroy());
	serverRequest.on("error", closeBrowserSocket);
	// The server refuses the WebSocket.
	serverRequest.on("response", closeBrowserSocket);
	serverRequest.on("upgrade", ({ rawHeaders }, serverSocket, firstData) => {
		// Names and values alternate: ["Upgrade", "websocket", "Connection", …].
		const headerLines = [];
		for (let index = 0; index < rawHeaders.length; index += 2)
			headerLines.push(`${rawHeaders[index]}: ${rawHeaders[index + 1]}`);
		browserSocket.write(["HTTP/1.1 101 Switching Protocols", ...headerLines, "", ""].join("\r\n"));
		serverSocket.unshift(firstData);
		serverSocket.on("error", closeBrowserSocket);
		serverSocket.on("close", closeBrowserSocket);
		browserSocket.on("close", () => serverSocket.destroy());
		serverSocket.pipe(browserSocket);
		browserSocket.pipe(serverSocket);
	});
}

/**
 * Starts a proxy for the development server at this port. Adds to its page the service's address, and a script that
 * shows why a file can't be loaded. Resolves with the proxy's address.
 */
export async function startDevelopmentProxy(port, service) {
	const errorScript = await readFile(new URL("devPage.js", import.meta.url), "utf8");
	const openServerRequest = ({ url, method, headers }) =>
		request({ host: "localhost", port, path: url, method, headers });

	const proxy = createServer((browserRequest, browserResponse) => {
		const acceptsPage = isHtml(browserRequest.headers.accept);
		// So that the page arrives as text, which can be changed.
		if (acceptsPage) delete browserRequest.headers["accept-encoding"];
		const serverRequest = openServerRequest(browserRequest);
		serverRequest.on("error", () =>
			browserResponse.writeHead(502).end("The development server is away"),
		);
		serverRequest.on("response", async (serverResponse) => {
			const { statusCode, headers } = serverResponse;
			if (!acceptsPage || !isHtml(headers["content-type"])) {
				browserResponse.writeHead(statusCode, headers);
				serverResponse.pipe(browserResponse);
				return;
			}
			const serverPage = String(Buffer.concat(await serverResponse.toArray()));
			const page = addServiceAddress(serverPage, service).replace(
				"</head>",
				() => `<script>${errorScript}</script></head>`,
			);
			const { "content-length": _, ...pageHeaders } = headers;
			browserResponse.writeHead(statusCode, pageHeaders).end(page);
		});
		browserRequest.pipe(serverRequest);
	});
	proxy.on("upgrade", (browserRequest, browserSocket) =>
		forwardWebSocket(openServerRequest(browserRequest), browserSocket),
	);
	return listenForApp(proxy);
}
