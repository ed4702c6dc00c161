import { useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { useFileUpload, useInternalUpload } from "@/components/InputFile";
import { UploadDestinationsEnum } from "@/graphql/enums";
import { useIsMounted } from "@/hooks/useIsMounted";
import { keepNoteContent } from "@/modules/OfflineWrites";
import { alerts } from "@/platform/alerts";
import { files } from "@/platform/files";
import { buildFileUpload, type UploadItem, useFileUploadManagerRef } from "@/providers/FileUpload";
import { type FileUploadManager, findFile } from "@/providers/FileUpload/uploadManager";
import { getPhotos } from "@/providers/FormSubmissionQueue";
import { useFormSubmissionQueue } from "@/providers/FormSubmissionQueue/FormSubmissionQueueProvider";
import type { SignatureAnswer } from "@/providers/FormSubmissionQueue/initialAnswers";
import type { QueuedSubmission } from "@/providers/FormSubmissionQueue/types";
import { useTellAnswer } from "../../hooks/useAskAboutAnswer";
import { messages } from "./messages";

type Answers = QueuedSubmission["request"]["variables"]["values"];

const isFile = (name: string) => /^(attachments|signature):/.test(name);

/** The photos and drawings to upload as a note's files, or only their URL if the phone has no file any more. */
async function filesOf(values: Answers, uploads: FileUploadManager) {
	const photos = getPhotos(values).map(({ uuid, uploadUrl }): UploadItem | string | undefined => {
		const { sourceFile, fileUpload } = findFile(uploads, uuid) ?? {};
		const address = fileUpload?.uploadUrl ?? uploadUrl;
		if (!sourceFile || (address && sourceFile.uri === address)) return address;
		return { sourceFile, fileUpload: buildFileUpload(sourceFile, uuid, 1) };
	});
	const drawings = Object.entries(values)
		.filter(([name]) => name.startsWith("signature:"))
		.map(async ([, answer]): Promise<UploadItem> => {
			const { signatureData: uri = "" } = answer as SignatureAnswer;
			const { file } = (await files.find(uri).catch(() => undefined)) ?? {};
			const sourceFile = { uri, file, name: "signature.png", type: "image/png", size: 0 };
			return { sourceFile, fileUpload: buildFileUpload(sourceFile, "", 1) };
		});
	return [...photos, ...(await Promise.all(drawings))].filter((file) => file !== undefined);
}

/**
 * Turns answers whose questions or whose visit were removed into a note, which waits as a draft behind the job's "Add
 * Note". Only then are the answers deleted from the queue. Renders nothing.
 */
export default function DisplacedAnswers({ submission }: { submission: QueuedSubmission }) {
	const { formatMessage } = useIntl();
	const tell = useTellAnswer();
	const uploads = useFileUploadManagerRef();
	const { cancelSubmission } = useFormSubmissionQueue();
	const { request, owner, error } = submission;
	const { values, labels = {} } = request.variables;
	const { job, id: visitId, visitClient } = request.metadata.visit;
	const form = request.optimisticResponse.data.submission.form.name;
	const isMounted = useIsMounted();
	const left = useRef(new Set<string>());
	const addresses = useRef<string[]>([]);
	const { uploadFiles } = useFileUpload({
		...useInternalUpload(UploadDestinationsEnum.UPLOADS),
		onWait: () => undefined,
		callbacks: {
			onUploadComplete({ uuid, progress, uploadUrl = "" }) {
				if (progress !== 1 || !left.current.delete(uuid)) return;
				addresses.current.push(uploadUrl);
				if (left.current.size === 0 && isMounted()) finish();
			},
		},
	});

	function finish(): void {
		const lines = Object.entries(values).map(([name, answer]) =>
			[labels[name], !isFile(name) && tell(name, answer)].filter(Boolean).join(": "),
		);
		const message = [form, ...lines].filter(Boolean).join("\n");
		const attachments = addresses.current.map((url) => ({ url }));
		// If the phone is full, they stay queued until the next start.
		if (!keepNoteContent(owner, job?.id ?? visitId, { message, attachments })) return;
		cancelSubmission(submission.id);
		alerts.alert(
			formatMessage(error ? messages.goneTitle : messages.displacedTitle, { form }),
			[
				[visitClient?.name, job?.title].filter(Boolean).join(", "),
				formatMessage(error ? messages.goneDetail : messages.displacedDetail),
			]
				.filter(Boolean)
				.join("\n\n"),
		);
	}

	// biome-ignore lint/correctness/useExhaustiveDependencies: once
	useEffect(() => {
		const begin = async () => {
			// After a start of the app, photos are restored later than the forms.
			if (!uploads.getSnapshot().context.isRestored) return;
			restored.unsubscribe();
			const all = await filesOf(values, uploads);
			const toSend = all.filter((file) => typeof file !== "string");
			addresses.current = all.filter((file) => typeof file === "string");
			left.current = new Set(toSend.map(({ fileUpload }) => fileUpload.uuid));
			if (toSend.length > 0) uploadFiles(toSend);
			else finish();
		};
		const restored = uploads.subscribe(() => void begin());
		void begin();
		return () => restored.unsubscribe();
	}, []);
	return null;
}
