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
	const latestContextRef = useLatest({ users, user, timezone, locale, can, formatTime });
	const [realtimeVoice] = useState(() =>
		webRtcFactory({
			logPrefix: "BriskoAIVoiceProvider",
			apiClient,
			accountTimeFormatter: (instant) => latestContextRef.current.formatTime(instant),
			isFeedbackEnabled: flagEnabled(FLAGS.BriskoAiVoiceFeedback),
			greeting: formatMessage(messages.voiceGreeting),
			can: (right) => latestContextRef.current.can(right),
			newRecordDefaults: { account, userId: user.id },
			showUpdate: (update) =>
				showToast({ message: typeof update === "string" ? update : formatMessage(update) }),
			getSystemContext() {
				const context = latestContextRef.current;
				const currentUser = {
					id: context.user.id ?? "",
					name: context.user.name,
					isCurrentUser: true,
				};
				const otherEmployees: Employee[] = context.users
					.filter(({ id }) => id !== currentUser.id)
					.map(({ id, name }) => ({ id, name: name.full, isCurrentUser: false }));
				return {
					timezoneName: context.timezone.name,
					language: context.locale,
					employees: [currentUser, ...otherEmployees],
				};
			},
		}),
	);
	const value = useMemo(() => ({ ...realtimeVoice, telemetry: voiceTelemetry }), [realtimeVoice]);
	return <BriskoAIVoiceContext value={value}>{children}</BriskoAIVoiceContext>;
}
