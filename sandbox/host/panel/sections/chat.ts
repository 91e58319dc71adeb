import { button } from '../controls';
import { section } from '../section';

export default section({
  title: 'Chat',
  column: 'right',
  order: 30,
  render: ({ host }) => [
    button('Message from Kel', () =>
      host.chat.receive({ content: '您好，设计方案有新的进展啦，点我查看～' }),
    ),
  ],
});
