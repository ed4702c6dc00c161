/** Replaces `XMLHttpRequest`, which the test environment lacks, and simulates the file storage. */
export class StorageRequest {
	upload: { onprogress?: (progress: { loaded: number; total: number }) => void } = {};
	status = 0;
	responseText = "";
	onload?: () => void;
	onerror?: () => void;
	onabort?: () => void;
	onloadend?: () => void;
	private method = "";
	private url = "";
	private headers: Record<string, string> = {};
	private isAborted = false;
	open(method: string, url: string) {
		this.method = method;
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
	/** A file alone, or a form that ends with it. */
	async send(content: Blob | FormData) {
		const isForm = content instanceof FormData;
		this.upload.onprogress?.({ loaded: 1, total: isForm ? 1 : content.size });
		const body = isForm ? content : await content.arrayBuffer();
		const request = { method: this.method, headers: this.headers, body };
		const response = await fetch(this.url, request).catch(() => undefined);
		if (this.isAborted) return;
		this.status = response?.status ?? 0;
		if (response) this.onload?.();
		else this.onerror?.();
		this.onloadend?.();
	}
}
