import type { Files, FileToSend } from "./types";

/** On phones React Native reads the file by its address, so its content never passes through the script. */
const contentOf = ({ file, uri, name, type }: FileToSend) =>
	file ?? ({ uri, name, type } as unknown as Blob);

function formWith(fields: Record<string, string>, file: FileToSend): FormData {
	const form = new FormData();
	for (const [name, value] of Object.entries(fields)) form.append(name, value);
	// The file comes last: the storage ignores fields after it.
	if (file.file) form.append("file", file.file, file.name);
	else form.append("file", contentOf(file));
	return form;
}

export const send: Files["send"] = ({ url, httpMethod, fields, timeout, file }, answers) => {
	const request = new XMLHttpRequest();
	request.open(httpMethod, url);
	// Not the request's own time limit, which a long video on a slow connection exceeds while it is being sent.
	let idle: ReturnType<typeof setTimeout>;
	const wait = () => {
		clearTimeout(idle);
		idle = setTimeout(() => {
			request.onabort = answers.onTimeout;
			request.abort();
		}, timeout);
	};
	wait();
	request.onloadend = () => clearTimeout(idle);
	request.upload.onprogress = ({ loaded, total }) => {
		wait();
		answers.onProgress(loaded, total);
	};
	request.onload = () => answers.onAnswer(request.status, request.responseText);
	request.onerror = () => answers.onFailure(request.responseText);
	request.onabort = answers.onCancel;
	if (httpMethod === "POST") request.send(formWith(fields, file));
	else {
		for (const [name, value] of Object.entries(fields)) request.setRequestHeader(name, value);
		request.send(contentOf(file));
	}
	return () => request.abort();
};
