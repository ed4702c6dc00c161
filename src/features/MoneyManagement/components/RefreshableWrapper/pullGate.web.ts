import { FlatList } from "react-native";
import type { PullGate } from "./types";

/** Browsers have no pull gesture. */
export const usePullGate = (): PullGate => undefined;
export const useGateScroll = (_gate: PullGate) => undefined;
export const PullList = FlatList;
