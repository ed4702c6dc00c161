import { useIntl } from "react-intl";
import { CLOCK_OUT_OBJECT_TYPE, STOP_VISIT_OBJECT_TYPE, storedWrites } from "@/graphql/offline";
import { alerts } from "@/platform/alerts";
import { useFormSubmissionQueue } from "@/providers/FormSubmissionQueue/FormSubmissionQueueProvider";
import { isDeviceOnline } from "@/utils/network";
import { pause } from "@/utils/pause";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";
import { sendingFirst } from "./sendingFirst";
import { useDescribeWrite } from "./useDescribeWrite";

/** How long the user has to wait for waiting writes before leaving. */
const PATIENCE = 10_000;
const STOPS: readonly string[] = [CLOCK_OUT_OBJECT_TYPE, STOP_VISIT_OBJECT_TYPE];
/** The maximum number of listed writes, so that the alert has space for its buttons. */
const NAMED = 5;

interface Leaving {
	title: string;
	/** Without it, the user is only asked if writes are waiting. */
	description?: string;
	confirm: string;
	leave: () => unknown;
}

/**
 * Asks the user before a logout or a change of business. The question lists the waiting writes, since they can only
 * be sent while the user is signed in. If the phone is online, they are sent first.
 */
export function useAskToLeave() {
	const { formatMessage } = useIntl();
	const { describe } = useDescribeWrite();
	const { queuedSubmissions } = useFormSubmissionQueue();
	const forms = useLatest(queuedSubmissions);

	const waitingWrites = () =>
		storedWrites()
			.map(([, write]) => write)
			.filter(({ refusal }) => !refusal);
	const listWaiting = (): string[] => [
		...waitingWrites().map(describe),
		...forms.current.map(({ request }) => request.optimisticResponse.data.submission.form.name),
	];
	/** Forms that are "failed" or "asking" wait for the user's decision, and can't be sent. */
	const canBeSent = () =>
		isDeviceOnline() &&
		(waitingWrites().length > 0 ||
			forms.current.some(({ status }) => status !== "failed" && status !== "asking"));

	/** Resolves when everything is sent, or after `PATIENCE`. */
	async function sendWaiting(): Promise<void> {
		sendingFirst.next(true);
		const end = Date.now() + PATIENCE;
		while (canBeSent() && Date.now() < end) await pause(100);
		sendingFirst.next(false);
	}

	function ask({ title, description, confirm, leave }: Leaving, isSent: boolean): void {
		const waiting = listWaiting();
		if (waiting.length === 0 && (isSent || !description)) return void leave();
		const willSend = !isSent && canBeSent();
		const isClockRunning = waitingWrites().some(({ context }) =>
			STOPS.includes(context.objectType),
		);
		const more = waiting.length - NAMED;
		const list = [
			...waiting.slice(0, NAMED),
			...(more > 0 ? [formatMessage(messages.andMore, { count: more })] : []),
		].join("\n");
		const aboutWaiting = formatMessage(willSend ? messages.sentFirst : messages.staysHere, {
			list,
		});
		alerts.alert(
			title,
			[
				!isSent && description,
				waiting.length > 0 && aboutWaiting,
				!willSend && isClockRunning && formatMessage(messages.clockRunsOn),
			]
				.filter(Boolean)
				.join("\n\n"),
			[
				{ text: formatMessage(messages.stay), style: "cancel" },
				{
					text: confirm,
					async onPress() {
						if (!willSend) return void leave();
						await sendWaiting();
						ask({ title, description, confirm, leave }, true);
					},
				},
			],
		);
	}
	return (leaving: Leaving) => ask(leaving, false);
}
