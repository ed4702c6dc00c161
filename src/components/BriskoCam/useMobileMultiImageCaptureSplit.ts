import { FLAGS, useFlags } from "@/providers/FlagExperiment";

/** Whether photos are taken with the app's own camera, several in one go, or with the phone's. */
export const useMobileMultiImageCaptureSplit = (): boolean =>
	useFlags().flagEnabled(FLAGS.MobileMultiImageCapture);
