/** Replaces `XMLHttpRequest`, which the test environment lacks, and simulates the file storage. */
export class StorageRequest {
	upload: { onprogress?: (progress: { loaded: number; total: number }) => void } = {};
	status = 0;
	responseText = "";
	onload?: () => void;
	onerror?: () => void;
	onabort?: () => void;
	onloadend?: () => void;
	private url = "";
	private headers: Record<string, string> = {};
	private isAborted = false;
	open(_method: string, url: string) {
		this.url = url;
	}
	setRequestHeader(name: string, value: string) {
		this.headers[name] = value;
	}
	abort() {
		this.isAborted = true;
		this.onabort?.();
		this.onloadend?.();
	}
	async send(body: Blob) {
		this.upload.onprogress?.({ loaded: 1, total: body.size });
		const sent = { method: "PUT", headers: this.headers, body: await body.arrayBuffer() };
		const answer = await fetch(this.url, sent).catch(() => undefined);
		if (this.isAborted) return;
		this.status = answer?.status ?? 0;
		if (answer) this.onload?.();
		else this.onerror?.();
		this.onloadend?.();
	}
}
