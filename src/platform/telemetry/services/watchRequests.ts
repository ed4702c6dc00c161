import { redact } from "../redact";

interface SeenRequest {
	id: string;
	method: string;
	address: string;
	/** 0 without a response. */
	status: number;
	from: number;
	to: number;
}

/** Requests of the product analytics aren't reported. */
const isOwn = (address: string) => !/^https:\/\/[\w.]+\.amplitude\.com\//.test(address);

let count = 0;

/** Reports each request of the app's script, without the query of its address. */
export function watchRequests(tell: (request: SeenRequest) => void): void {
	const send = globalThis.fetch;
	globalThis.fetch = async (...request) => {
		const [asked, options] = request;
		const { url = String(asked), method = "GET" } = Object(asked) as Partial<Request>;
		const from = Date.now();
		const end = (status: number) => {
			if (!isOwn(url)) return;
			tell({
				id: `request-${++count}`,
				method: options?.method ?? method,
				address: redact(url) as string,
				...{ status, from, to: Date.now() },
			});
		};
		try {
			const answer = await send(...request);
			end(answer.status);
			return answer;
		} catch (error) {
			end(0);
			throw error;
		}
	};
}
