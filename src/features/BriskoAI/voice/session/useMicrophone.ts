import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { useLatest } from "@/utils/useLatest";
import { useBriskoAIVoice } from "../BriskoAIVoiceContext";
import { confirmVoiceSharing } from "./confirmVoiceSharing";
import { requestPermissionOrThrow, VoicePermissionError } from "./microphonePermission";

interface MicrophoneEvents {
	/** Called if the user doesn't want to share what is said. */
	onRefused: () => void;
	/** Called with a `VoicePermissionError` if the microphone can't be used. */
	onError: (error: unknown) => void;
}

/** Opens the microphone after the user's consent. Returns whether it is open. */
export function useMicrophone({ onRefused, onError }: MicrophoneEvents): boolean {
	const { formatMessage } = useIntl();
	const { client, audioManager } = useBriskoAIVoice();
	const [hasMicrophone, setHasMicrophone] = useState(false);
	const latestActionsRef = useLatest({
		confirmSharing: () => confirmVoiceSharing(formatMessage),
		onRefused,
		onError,
	});
	useEffect(() => {
		const openMicrophone = async () => {
			const mayShareVoice = await latestActionsRef.current.confirmSharing();
			if (!mayShareVoice) {
				latestActionsRef.current.onRefused();
				return;
			}
			await requestPermissionOrThrow();
			if (client.hasEnded()) return;
			await audioManager.openMicrophone().catch((error: unknown) => {
				throw new VoicePermissionError(String(error));
			});
			setHasMicrophone(true);
		};
		openMicrophone().catch((error) => latestActionsRef.current.onError(error));
	}, [client, audioManager]);
	return hasMicrophone;
}
