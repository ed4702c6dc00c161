export { convertProductsToLineItems, DISCOUNT, getDefaultLineItems } from "./sampleLineItems";
export { usePrepareSample } from "./usePrepareSample";
export { BRISKO_HQ, BRISKO_US, useSampleProperty } from "./useSampleClient";
export { type SampleData, useSampleData, useSampleLineItems } from "./useSampleData";
export { useSampleOffer } from "./useSampleOffer";
