/**
 * If the connection breaks during a response, reading it rejects with the phone's own error, whose text depends
 * on the phone and its language. Makes it the error of a request without a response.
 */
export const recogniseBrokenAnswers =
	(send: typeof fetch): typeof fetch =>
	async (...request) => {
		const answer = await send(...request);
		const readText = answer.text.bind(answer);
		answer.text = () =>
			readText().catch((cause) => {
				throw new TypeError("Network request failed", { cause });
			});
		return answer;
	};

globalThis.fetch = recogniseBrokenAnswers(globalThis.fetch);
