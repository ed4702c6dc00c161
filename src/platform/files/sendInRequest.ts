import type { Files, FileToSend } from "./types";

/** On phones React Native reads the file by its address, so its content never passes through the script. */
const toRequestBody = ({ file, uri, name, type }: FileToSend) =>
	file ?? ({ uri, name, type } as unknown as Blob);

function createForm(fields: Record<string, string>, file: FileToSend): FormData {
	const form = new FormData();
	for (const [name, value] of Object.entries(fields)) form.append(name, value);
	// The file comes last: the storage ignores fields after it.
	if (file.file) form.append("file", file.file, file.name);
	else form.append("file", toRequestBody(file));
	return form;
}

export const send: Files["send"] = ({ url, httpMethod, fields, timeout, file }, callbacks) => {
	const request = new XMLHttpRequest();
	request.open(httpMethod, url);
	// Not the request's own time limit, which a long video on a slow connection exceeds while it is being sent.
	let idleTimer: ReturnType<typeof setTimeout>;
	const restartIdleTimer = () => {
		clearTimeout(idleTimer);
		idleTimer = setTimeout(() => {
			request.onabort = callbacks.onTimeout;
			request.abort();
		}, timeout);
	};
	restartIdleTimer();
	request.onloadend = () => clearTimeout(idleTimer);
	request.upload.onprogress = ({ loaded, total }) => {
		restartIdleTimer();
		callbacks.onProgress(loaded, total);
	};
	request.onload = () => callbacks.onResponse(request.status, request.responseText);
	request.onerror = () => callbacks.onFailure(request.responseText);
	request.onabort = callbacks.onCancel;
	if (httpMethod === "POST") request.send(createForm(fields, file));
	else {
		for (const [name, value] of Object.entries(fields)) request.setRequestHeader(name, value);
		request.send(toRequestBody(file));
	}
	return () => request.abort();
};
