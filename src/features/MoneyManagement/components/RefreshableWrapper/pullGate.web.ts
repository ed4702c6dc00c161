import { FlatList } from "react-native";
import type { PullGate } from "./types";

/** A browser has no pull. */
export const usePullGate = (): PullGate => undefined;
export const useGateScroll = (_gate: PullGate) => undefined;
export const PullList = FlatList;
