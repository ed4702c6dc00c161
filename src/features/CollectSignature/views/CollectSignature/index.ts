import { needsParams } from "@/components/NeedsParams";
import { CollectSignatureLoader } from "./CollectSignatureLoader";

export const CollectSignature = needsParams(["objectId"], CollectSignatureLoader);
