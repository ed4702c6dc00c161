import { File, UploadType } from "expo-file-system";
import type { Files } from "./types";

/**
 * On iPhones a usual request loads the whole file into the app's memory, a form even twice. A long video
 * crashed the app, and again at each start. Such a request also fails soon after the screen is locked. With an
 * upload task the system sends the file from disk, and waits for a connection if necessary.
 */
export const send: Files["send"] = (
	{ url, httpMethod, fields, file: { uri = "", type } },
	callbacks,
) => {
	const file = new File(uri);
	const task = file.createUploadTask(url, {
		httpMethod,
		...(httpMethod === "PUT"
			? { headers: fields }
			: {
					uploadType: UploadType.MULTIPART,
					parameters: fields,
					fieldName: "file",
					mimeType: type,
				}),
		onProgress: ({ bytesSent, totalBytes }) => callbacks.onProgress(bytesSent, totalBytes),
	});
	let isCancelled = false;
	// An upload task for a missing file crashes the app.
	const upload = file.exists ? task.uploadAsync() : Promise.reject(new Error("The file is gone"));
	upload.then(
		({ status, body }) => {
			if (!isCancelled) callbacks.onResponse(status, body);
		},
		(error: Error) => {
			if (!isCancelled) callbacks.onFailure(error.message);
		},
	);
	return () => {
		isCancelled = true;
		task.cancel();
		callbacks.onCancel();
	};
};
