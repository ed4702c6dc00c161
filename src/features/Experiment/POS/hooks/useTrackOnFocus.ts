import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { type PosEvent, trackPosEvent } from "../utils/posEvents";

/** Records a view of the screen each time it gets focus. */
export const useTrackOnFocus = (interaction: PosEvent): void =>
	useFocusEffect(useCallback(() => trackPosEvent(interaction), [interaction]));
