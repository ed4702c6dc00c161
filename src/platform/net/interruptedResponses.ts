/**
 * If the connection breaks during a response, reading it rejects with the phone's own error, whose text depends
 * on the phone and its language. Makes it the error of a request without a response.
 */
export const reportInterruptedResponses =
	(send: typeof fetch): typeof fetch =>
	async (...request) => {
		const response = await send(...request);
		const readText = response.text.bind(response);
		response.text = () =>
			readText().catch((cause) => {
				throw new TypeError("Network request failed", { cause });
			});
		return response;
	};

globalThis.fetch = reportInterruptedResponses(globalThis.fetch);
