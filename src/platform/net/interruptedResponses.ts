/**
 * If the connection breaks during a response, reading it rejects with the phone's own error, whose text depends
 * on the phone and its language. The returned `fetch` makes it the error of a request without a response.
 */
export function reportInterruptedResponses(send: typeof fetch): typeof fetch {
	return async (...request) => {
		const response = await send(...request);
		const readText = response.text.bind(response);
		response.text = () =>
			readText().catch((cause) => {
				throw new TypeError("Network request failed", { cause });
			});
		return response;
	};
}

// The app's first import loads this file, so that it applies to all requests.
globalThis.fetch = reportInterruptedResponses(globalThis.fetch);
