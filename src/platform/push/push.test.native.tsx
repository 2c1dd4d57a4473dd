import { getBadgeCountAsync } from 'expo-notifications';
import { DeviceEventEmitter } from 'react-native';
import { push } from '.';

test('the message whose tap started the app is handed out once', async () => {
  expect((await push.takeLaunchMessage())?.data).toEqual({ title: 'Bonjour' });
  expect(await push.takeLaunchMessage()).toBeNull();
});

test('messages at the same time all count on the badge', async () => {
  await push.setBadge(2);
  await Promise.all([push.incrementBadge(), push.incrementBadge()]);
  expect(await getBadgeCountAsync()).toBe(4);
});

test('a message is heard until its listener goes', async () => {
  const heard: unknown[] = [];
  const arrive = (title: string) =>
    DeviceEventEmitter.emit('rnfb_messaging_message_received', { data: { title } });
  const stop = push.onMessage(({ data }) => heard.push(data.title));
  arrive('first');
  stop();
  arrive('second');
  expect(heard).toEqual(['first']);
});
