import { useApolloClient } from "@apollo/client/react";
import { type PropsWithChildren, useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { useFormattedTime } from "@/hooks/useAccountFormats";
import { useAccountContext } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { useUserContext } from "@/providers/User";
import { showToast } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { messages } from "../../messages";
import { BriskoAIVoiceContext } from "../BriskoAIVoiceContext";
import type { Employee } from "../instructions";
import { voiceTelemetry } from "../voiceTelemetry";
import { webRtcFactory } from "../webRtcFactory";

interface Props {
	users: readonly { id: string; name: { full: string } }[] | undefined;
}

/**
 * Creates the parts of one conversation only once: a second set would also listen, and no button could end the
 * first. What changes meanwhile, such as rights, is looked up when needed.
 */
export function BriskoAIVoiceProvider({ users = [], children }: PropsWithChildren<Props>) {
	const apiClient = useApolloClient();
	const { user } = useUserContext();
	const { account } = useAccountContext();
	const { timezone } = account;
	const { locale, formatMessage } = useIntl();
	const { can } = useAuthorize();
	const { flagEnabled } = useFlags();
	const formatTime = useFormattedTime();
	const latest = useLatest({ users, user, timezone, locale, can, formatTime });
	const [set] = useState(() =>
		webRtcFactory({
			logPrefix: "BriskoAIVoiceProvider",
			apiClient,
			accountTimeFormatter: (instant) => latest.current.formatTime(instant),
			isFeedbackEnabled: flagEnabled(FLAGS.BriskoAiVoiceFeedback),
			greeting: formatMessage(messages.voiceGreeting),
			can: (right) => latest.current.can(right),
			usual: { account, userId: user.id },
			showNews: (news) =>
				showToast({ message: typeof news === "string" ? news : formatMessage(news) }),
			getSystemContext() {
				const now = latest.current;
				const self = { id: now.user.id ?? "", name: now.user.name, isCurrentUser: true };
				const others: Employee[] = now.users
					.filter(({ id }) => id !== self.id)
					.map(({ id, name }) => ({ id, name: name.full, isCurrentUser: false }));
				return {
					timezoneName: now.timezone.name,
					language: now.locale,
					employees: [self, ...others],
				};
			},
		}),
	);
	const value = useMemo(() => ({ ...set, telemetry: voiceTelemetry }), [set]);
	return <BriskoAIVoiceContext value={value}>{children}</BriskoAIVoiceContext>;
}
