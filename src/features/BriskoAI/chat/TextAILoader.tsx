import { useMemo } from "react";
import { useIntl } from "react-intl";
import { Loading } from "@/components/LoadAndError";
import { Banner, PressableRow } from "@/tessaline";
import type { useConversationHistory } from "../layer/useConversationHistory";
import { messages } from "../messages";
import { ChatFrame } from "./ChatHeader";
import { ConnectionErrorBanner, TextAI } from "./TextAI";
import { transformHistoryForText } from "./transformHistoryForText";

/** The text chat, shown once the earlier messages have loaded. */
export function TextAILoader({
	data,
	loading,
	refetch,
	isForSupport,
}: ReturnType<typeof useConversationHistory> & { isForSupport: boolean }) {
	const { formatMessage } = useIntl();
	const found = data?.aiAssistantUnifiedConversationHistory;
	const history = useMemo(() => transformHistoryForText(found?.messages ?? []), [found]);
	const fetchAgain = () => void refetch().catch(() => undefined);
	return (
		<ChatFrame>
			<ConnectionErrorBanner />
			{found?.conversationId ? (
				<TextAI
					key={found.conversationId}
					conversationId={found.conversationId}
					conversationHistory={history}
					isForSupport={isForSupport}
					fetchHistory={refetch}
				/>
			) : loading ? (
				<Loading />
			) : (
				<PressableRow onPress={fetchAgain}>
					<Banner type="error" text={formatMessage(messages.errorConnectingText)} />
				</PressableRow>
			)}
		</ChatFrame>
	);
}
