import { useIntl } from "react-intl";
import { storedWrites, storedWritesChanged } from "@/graphql/offline";
import { alerts } from "@/platform/alerts";
import { useFormSubmissionQueue } from "@/providers/FormSubmissionQueue/FormSubmissionQueueProvider";
import { isDeviceOnline } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";
import { sendingFirst } from "./sendingFirst";
import { useDescribeWrite } from "./useDescribeWrite";

/** Nobody stands longer before a phone that he wants to hand on. */
const PATIENCE = 10_000;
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

	const listWaiting = (): string[] => [
		...storedWrites()
			.filter(([, { refusal }]) => !refusal)
			.map(([, write]) => describe(write)),
		...forms.current.map(({ request }) => request.optimisticResponse.data.submission.form.name),
	];

	/** Settles when nothing waits any more, or nobody would wait for the rest. */
	async function sendWaiting(): Promise<void> {
		sendingFirst.next(true);
		const end = Date.now() + PATIENCE;
		while (listWaiting().length > 0 && isDeviceOnline() && Date.now() < end)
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
		const willSend = !isSent && isDeviceOnline();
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
			[!isSent && description, waiting.length > 0 && aboutWaiting].filter(Boolean).join("\n\n"),
			[
				{ text: formatMessage(messages.stay), style: "cancel" },
				{
					text: confirm,
					async onPress() {
						if (!willSend || waiting.length === 0) return void leave();
						await sendWaiting();
						ask({ title, description, confirm, leave }, true);
					},
				},
			],
		);
	}
	return (leaving: Leaving) => ask(leaving, false);
}
