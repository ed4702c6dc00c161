import { useIntl } from "react-intl";
import {
	CLOCK_OUT_OBJECT_TYPE,
	STOP_VISIT_OBJECT_TYPE,
	storedWrites,
	storedWritesChanged,
} from "@/graphql/offline";
import { alerts } from "@/platform/alerts";
import { useFormSubmissionQueue } from "@/providers/FormSubmissionQueue/FormSubmissionQueueProvider";
import { isDeviceOnline } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";
import { sendingFirst } from "./sendingFirst";
import { useDescribeWrite } from "./useDescribeWrite";

/** Nobody stands longer before a phone that he wants to hand on. */
const PATIENCE = 10_000;
const STOPS: readonly string[] = [CLOCK_OUT_OBJECT_TYPE, STOP_VISIT_OBJECT_TYPE];
/** More would leave no room for the buttons. */
const NAMED = 5;

interface Leaving {
	title: string;
	/** Left out where nobody is asked as long as nothing waits. */
	description?: string;
	confirm: string;
	leave: () => unknown;
}

/**
 * Asks whoever signs out or goes to another business. What waits on the phone is named, since it goes out only
 * while he is signed in here, and sent first when there is a line.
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
	/** Forms that the service has refused, or that a colleague has answered too, only wait for their author. */
	const canBeSent = () =>
		isDeviceOnline() &&
		(waitingWrites().length > 0 ||
			forms.current.some(({ status }) => status !== "failed" && status !== "asking"));

	/** Settles when nothing waits any more, or nobody would wait for the rest. */
	async function sendWaiting(): Promise<void> {
		sendingFirst.next(true);
		const end = Date.now() + PATIENCE;
		while (canBeSent() && Date.now() < end)
			await new Promise<void>((resolve) => {
				const changes = storedWritesChanged.subscribe(() => done());
				const timer = setTimeout(() => done(), 300);
				const done = () => {
					changes.unsubscribe();
					clearTimeout(timer);
					resolve();
				};
			});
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
