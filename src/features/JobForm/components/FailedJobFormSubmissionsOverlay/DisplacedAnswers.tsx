import { useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { useFileUpload, useInternalUpload } from "@/components/InputFile";
import { UploadDestinationsEnum } from "@/graphql/enums";
import { useIsMounted } from "@/hooks/useIsMounted";
import { keepNoteContent } from "@/modules/OfflineWrites";
import { alerts } from "@/platform/alerts";
import { useFileUploadManagerRef } from "@/providers/FileUpload";
import { useFormSubmissionQueue } from "@/providers/FormSubmissionQueue/FormSubmissionQueueProvider";
import type { QueuedSubmission } from "@/providers/FormSubmissionQueue/types";
import { useFormatAnswer } from "../../hooks/useFormatAnswer";
import { isFileQuestion } from "../../utils/fileQuestions";
import { getAnswerFiles } from "./getAnswerFiles";
import { messages } from "./messages";

/**
 * Turns answers whose questions or whose visit were removed into a note, which waits as a draft behind the job's "Add
 * Note". Only then are the answers deleted from the queue. Renders nothing.
 */
export default function DisplacedAnswers({ submission }: { submission: QueuedSubmission }) {
	const { formatMessage } = useIntl();
	const formatAnswer = useFormatAnswer();
	const uploads = useFileUploadManagerRef();
	const { cancelSubmission } = useFormSubmissionQueue();
	const { request, owner, error } = submission;
	const { values: answers, labels = {} } = request.variables;
	const { job, id: visitId, visitClient } = request.metadata.visit;
	const formName = request.optimisticResponse.data.submission.form.name;
	const isMounted = useIsMounted();
	const pendingUploadIdsRef = useRef(new Set<string>());
	const fileUrlsRef = useRef<string[]>([]);
	const { uploadFiles } = useFileUpload({
		...useInternalUpload(UploadDestinationsEnum.UPLOADS),
		onWait: () => undefined,
		callbacks: {
			onUploadComplete({ uuid, progress, uploadUrl = "" }) {
				const pendingUploadIds = pendingUploadIdsRef.current;
				if (progress !== 1 || !pendingUploadIds.has(uuid)) return;
				pendingUploadIds.delete(uuid);
				fileUrlsRef.current.push(uploadUrl);
				if (pendingUploadIds.size === 0 && isMounted()) moveToNote();
			},
		},
	});

	function describeAnswer([name, answer]: [name: string, answer: unknown]): string {
		const answerText = isFileQuestion(name) ? undefined : formatAnswer(name, answer);
		return [labels[name], answerText].filter(Boolean).join(": ");
	}

	function alertAboutNote(): void {
		const isVisitRemoved = error !== undefined;
		const title = isVisitRemoved ? messages.goneTitle : messages.displacedTitle;
		const detail = isVisitRemoved ? messages.goneDetail : messages.displacedDetail;
		const jobDescription = [visitClient?.name, job?.title].filter(Boolean).join(", ");
		alerts.alert(
			formatMessage(title, { form: formName }),
			[jobDescription, formatMessage(detail)].filter(Boolean).join("\n\n"),
		);
	}

	function moveToNote(): void {
		const lines = [formName, ...Object.entries(answers).map(describeAnswer)];
		const isStored = keepNoteContent(owner, job?.id ?? visitId, {
			message: lines.filter(Boolean).join("\n"),
			attachments: fileUrlsRef.current.map((url) => ({ url })),
		});
		// If the phone is full, the answers stay queued until the next start.
		if (!isStored) return;
		cancelSubmission(submission.id);
		alertAboutNote();
	}

	async function uploadFilesAndMoveToNote(): Promise<void> {
		const { filesToUpload, uploadedUrls } = await getAnswerFiles(answers, uploads);
		fileUrlsRef.current = uploadedUrls;
		pendingUploadIdsRef.current = new Set(filesToUpload.map(({ fileUpload }) => fileUpload.uuid));
		if (filesToUpload.length > 0) uploadFiles(filesToUpload);
		else moveToNote();
	}

	// biome-ignore lint/correctness/useExhaustiveDependencies: once
	useEffect(() => {
		const startOnceRestored = () => {
			// After a start of the app, photos are restored later than the forms.
			if (!uploads.getSnapshot().context.isRestored) return;
			subscription.unsubscribe();
			void uploadFilesAndMoveToNote();
		};
		const subscription = uploads.subscribe(startOnceRestored);
		startOnceRestored();
		return () => subscription.unsubscribe();
	}, []);
	return null;
}
