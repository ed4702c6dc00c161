import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { type PosEvent, trackPosEvent } from "../utils/posEvents";

/** Records that somebody sees the screen, each time that he comes to it. */
export const useTrackOnFocus = (interaction: PosEvent): void =>
	useFocusEffect(useCallback(() => trackPosEvent(interaction), [interaction]));
