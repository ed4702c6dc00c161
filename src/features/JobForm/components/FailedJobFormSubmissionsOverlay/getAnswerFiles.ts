import { files } from "@/platform/files";
import { buildFileUpload, type UploadItem } from "@/providers/FileUpload";
import { type FileUploadManager, findFile } from "@/providers/FileUpload/uploadManager";
import { type FormValues, getPhotos } from "@/providers/FormSubmissionQueue";
import type { SignatureAnswer } from "@/providers/FormSubmissionQueue/initialAnswers";

interface AnswerFiles {
	filesToUpload: UploadItem[];
	/** Of photos that only the service still has. */
	uploadedUrls: string[];
}

async function buildDrawingUpload({ signatureData = "" }: SignatureAnswer): Promise<UploadItem> {
	const storedFile = await files.find(signatureData).catch(() => undefined);
	const sourceFile = {
		uri: signatureData,
		file: storedFile?.file,
		name: "signature.png",
		type: "image/png",
		size: 0,
	};
	return { sourceFile, fileUpload: buildFileUpload(sourceFile, "", 1) };
}

/** The photos and drawings among a form's answers, to be uploaded as a note's files. */
export async function getAnswerFiles(
	answers: FormValues,
	uploads: FileUploadManager,
): Promise<AnswerFiles> {
	const filesToUpload: UploadItem[] = [];
	const uploadedUrls: string[] = [];
	for (const { uuid, uploadUrl } of getPhotos(answers)) {
		const managedFile = findFile(uploads, uuid);
		const sourceFile = managedFile?.sourceFile;
		const url = managedFile?.fileUpload.uploadUrl ?? uploadUrl;
		const isOnPhone = sourceFile && (!url || sourceFile.uri !== url);
		if (isOnPhone)
			filesToUpload.push({ sourceFile, fileUpload: buildFileUpload(sourceFile, uuid, 1) });
		else if (url !== undefined) uploadedUrls.push(url);
	}
	const signatures = Object.entries(answers)
		.filter(([name]) => name.startsWith("signature:"))
		.map(([, answer]) => answer as SignatureAnswer);
	const drawings = await Promise.all(signatures.map(buildDrawingUpload));
	return { filesToUpload: [...filesToUpload, ...drawings], uploadedUrls };
}
