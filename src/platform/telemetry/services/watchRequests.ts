import { redact } from "../redact";

interface ReportedRequest {
	id: string;
	method: string;
	address: string;
	/** 0 without a response. */
	status: number;
	startedAt: number;
	endedAt: number;
}

/** Requests of the product analytics aren't reported. */
const isReported = (address: string) => !/^https:\/\/[\w.]+\.amplitude\.com\//.test(address);

let requestCount = 0;

/** Reports each request of the app's script, without the query of its address. */
export function watchRequests(reportRequest: (request: ReportedRequest) => void): void {
	const send = globalThis.fetch;
	globalThis.fetch = async (...request) => {
		const [resource, options] = request;
		const { url = String(resource), method = "GET" } = Object(resource) as Partial<Request>;
		const startedAt = Date.now();
		const finishRequest = (status: number) => {
			if (!isReported(url)) return;
			requestCount++;
			reportRequest({
				id: `request-${requestCount}`,
				method: options?.method ?? method,
				address: redact(url) as string,
				status,
				startedAt,
				endedAt: Date.now(),
			});
		};
		try {
			const response = await send(...request);
			finishRequest(response.status);
			return response;
		} catch (error) {
			finishRequest(0);
			throw error;
		}
	};
}
