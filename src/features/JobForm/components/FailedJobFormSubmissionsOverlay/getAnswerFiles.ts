import { files } from "@/platform/files";
import { buildFileUpload, type SourceFile, type UploadItem } from "@/providers/FileUpload";
import { type FileUploadManager, findFile } from "@/providers/FileUpload/uploadManager";
import { type FormValues, getPhotos } from "@/providers/FormSubmissionQueue";
import {
	getQuestionType,
	type SignatureAnswer,
} from "@/providers/FormSubmissionQueue/initialAnswers";

interface AnswerFiles {
	filesToUpload: UploadItem[];
	/** Of photos that only the service still has. */
	uploadedUrls: string[];
}

/** Batches are only for files that the user has picked together. */
const NO_BATCH_ID = "";

const buildUploadItem = (sourceFile: SourceFile): UploadItem => ({
	sourceFile,
	fileUpload: buildFileUpload(sourceFile, NO_BATCH_ID, 1),
});

/** The addresses of the signatures' pictures. A signature that was cleared has none. */
function getSignatureUris(answers: FormValues): string[] {
	const signatureUris: string[] = [];
	for (const [name, answer] of Object.entries(answers)) {
		if (getQuestionType(name) !== "signature") continue;
		const signature = answer as SignatureAnswer | null;
		if (signature?.signatureData) signatureUris.push(signature.signatureData);
	}
	return signatureUris;
}

async function buildSignatureUpload(uri: string): Promise<UploadItem> {
	const storedFile = await files.find(uri).catch(() => undefined);
	return buildUploadItem({
		uri,
		file: storedFile?.file,
		name: "signature.png",
		type: "image/png",
		size: 0,
	});
}

/** The photos and signatures among a form's answers, to be uploaded as a note's files. */
export async function getAnswerFiles(
	answers: FormValues,
	uploads: FileUploadManager,
): Promise<AnswerFiles> {
	const photosToUpload: UploadItem[] = [];
	const uploadedUrls: string[] = [];
	for (const { uuid, uploadUrl } of getPhotos(answers)) {
		const managedFile = findFile(uploads, uuid);
		const sourceFile = managedFile?.sourceFile;
		const url = managedFile?.fileUpload.uploadUrl ?? uploadUrl;
		const isOnPhone = sourceFile && (!url || sourceFile.uri !== url);
		if (isOnPhone) photosToUpload.push(buildUploadItem(sourceFile));
		else if (url !== undefined) uploadedUrls.push(url);
	}
	const signaturesToUpload = await Promise.all(getSignatureUris(answers).map(buildSignatureUpload));
	return { filesToUpload: [...photosToUpload, ...signaturesToUpload], uploadedUrls };
}
