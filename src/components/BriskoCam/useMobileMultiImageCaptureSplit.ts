import { FLAGS, useFlags } from "@/providers/FlagExperiment";

/** Whether photos are taken with the app's own camera, which takes several in a row, instead of the phone's. */
export const useMobileMultiImageCaptureSplit = (): boolean =>
	useFlags().flagEnabled(FLAGS.MobileMultiImageCapture);
