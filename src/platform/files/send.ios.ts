import { File, UploadType } from "expo-file-system";
import type { Files } from "./types";

/**
 * A common request takes the whole file into the app's memory there, a form even twice: a long video ended the app, and
 * did so again at each start. It also breaks soon after the screen goes dark. This way the phone itself sends the file
 * from its disk, and waits for a line if need be.
 */
export const send: Files["send"] = (
	{ url, httpMethod, fields, file: { uri = "", type } },
	answers,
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
		onProgress: ({ bytesSent, totalBytes }) => answers.onProgress(bytesSent, totalBytes),
	});
	let isCancelled = false;
	// The phone ends an app that hands it a file which is gone.
	const sending = file.exists ? task.uploadAsync() : Promise.reject(new Error("The file is gone"));
	sending.then(
		({ status, body }) => isCancelled || answers.onAnswer(status, body),
		(error: Error) => isCancelled || answers.onFailure(error.message),
	);
	return () => {
		isCancelled = true;
		task.cancel();
		answers.onCancel();
	};
};
