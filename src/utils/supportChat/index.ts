export { supportChat } from "@/platform/supportChat";
