export { type BusMessage, Message, type MessageListener } from './Message';
export { Router } from './Router';
