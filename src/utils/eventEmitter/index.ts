export { createEventEmitter, useSubscribeToEmitterEvent } from "./eventEmitter";
