import { useIntl } from "react-intl";
import { CLOCK_OUT_OBJECT_TYPE, STOP_VISIT_OBJECT_TYPE, storedWrites } from "@/graphql/offline";
import { alerts } from "@/platform/alerts";
import { useFormSubmissionQueue } from "@/providers/FormSubmissionQueue/FormSubmissionQueueProvider";
import { isDeviceOnline } from "@/utils/network";
import { pause } from "@/utils/pause";
import { useLatest } from "@/utils/useLatest";
import { isSendingBeforeLeaving } from "./isSendingBeforeLeaving";
import { messages } from "./messages";
import { useDescribeWrite } from "./useDescribeWrite";

/** How long the user has to wait for waiting writes before leaving. */
const SENDING_TIMEOUT_MS = 10_000;
const STOP_TYPES: readonly string[] = [CLOCK_OUT_OBJECT_TYPE, STOP_VISIT_OBJECT_TYPE];
/** The maximum number of listed writes, so that the alert has space for its buttons. */
const MAX_LISTED_WRITES = 5;

interface Leaving {
	title: string;
	/** Without it, the user is only asked if writes are waiting. */
	description?: string;
	confirm: string;
	leave: () => unknown;
}

interface LeaveQuestion extends Leaving {
	/** What waits is sent once the user confirms, before leaving. */
	willSend: boolean;
}

/**
 * Asks the user before a logout or a change of business. The question lists the waiting writes, since they can only
 * be sent while the user is signed in. If the phone is online, they are sent first.
 */
export function useConfirmLeaving() {
	const { formatMessage } = useIntl();
	const { describe } = useDescribeWrite();
	const { queuedSubmissions } = useFormSubmissionQueue();
	const queuedSubmissionsRef = useLatest(queuedSubmissions);

	const waitingWrites = () =>
		storedWrites()
			.map(([, write]) => write)
			.filter(({ refusal }) => !refusal);
	const listWaiting = (): string[] => [
		...waitingWrites().map(describe),
		...queuedSubmissionsRef.current.map(
			({ request }) => request.optimisticResponse.data.submission.form.name,
		),
	];
	/** Forms that are "failed" or "asking" wait for the user's decision, and can't be sent. */
	const canBeSent = (): boolean => {
		const canSendForms = queuedSubmissionsRef.current.some(
			({ status }) => status !== "failed" && status !== "asking",
		);
		return isDeviceOnline() && (waitingWrites().length > 0 || canSendForms);
	};

	/** Resolves when everything is sent, or after `SENDING_TIMEOUT_MS`. */
	async function sendWaiting(): Promise<void> {
		isSendingBeforeLeaving.next(true);
		const latestEnd = Date.now() + SENDING_TIMEOUT_MS;
		while (canBeSent() && Date.now() < latestEnd) await pause(100);
		isSendingBeforeLeaving.next(false);
	}

	/** What leaving now means for the user's work. Empty if there is nothing to say. */
	function explainLeaving({ description, willSend }: LeaveQuestion): string {
		const waitingTexts = listWaiting();
		const listedTexts = waitingTexts.slice(0, MAX_LISTED_WRITES);
		const hiddenCount = waitingTexts.length - MAX_LISTED_WRITES;
		if (hiddenCount > 0) listedTexts.push(formatMessage(messages.andMore, { count: hiddenCount }));
		const waitingExplanation = formatMessage(willSend ? messages.sentFirst : messages.staysHere, {
			list: listedTexts.join("\n"),
		});
		const hasWaitingStop = waitingWrites().some(({ context }) =>
			STOP_TYPES.includes(context.objectType),
		);
		const explanations = [
			description,
			waitingTexts.length > 0 && waitingExplanation,
			!willSend && hasWaitingStop && formatMessage(messages.clockRunsOn),
		];
		return explanations.filter(Boolean).join("\n\n");
	}

	function askToLeave(question: LeaveQuestion): void {
		const { title, confirm, leave, willSend } = question;
		const explanation = explainLeaving(question);
		if (!explanation) {
			leave();
			return;
		}
		const sendAndLeave = async () => {
			await sendWaiting();
			// Only asks again if something couldn't be sent.
			askToLeave({ ...question, description: undefined, willSend: false });
		};
		alerts.alert(title, explanation, [
			{ text: formatMessage(messages.stay), style: "cancel" },
			{ text: confirm, onPress: willSend ? sendAndLeave : () => void leave() },
		]);
	}
	return (leaving: Leaving) => askToLeave({ ...leaving, willSend: canBeSent() });
}
