export { VoiceSession } from "./VoiceSession";
