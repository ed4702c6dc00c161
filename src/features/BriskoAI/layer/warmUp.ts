import { FlatList } from "react-native";
import { ChatBubblesList } from "../chat/ChatBubblesList";
import { ChatInput } from "../chat/ChatInput";
import { TextAILoader } from "../chat/TextAILoader";
import { Markdown } from "../content/Markdown";
import { VoiceAIHUD } from "../voice/hud/VoiceAIHUD";
import { VoiceLayer } from "../voice/VoiceLayer";
import { BriskoAIWrapper } from "./BriskoAIWrapper";

/** Evaluates these modules early. Each module runs when it is first used, which would delay the first opening. */
export const warmUp = (): boolean =>
	[
		BriskoAIWrapper,
		VoiceLayer,
		VoiceAIHUD,
		TextAILoader,
		ChatBubblesList,
		ChatInput,
		FlatList,
		Markdown,
	].every(Boolean);
