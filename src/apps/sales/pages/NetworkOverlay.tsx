import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { sentRequests } from '#/platform/http';
import { loggable } from '#/platform/redact';
import { statusBarHeight } from '#/platform/screen';
import { colors } from '#/ui/common/theme/colors';

const REFRESH_MS = 1000;

/** Lists the newest requests for developers, without their credentials. */
export function NetworkOverlay() {
  const [requests, setRequests] = useState([...sentRequests]);
  useEffect(() => {
    const timer = setInterval(() => setRequests([...sentRequests]), REFRESH_MS);
    return () => clearInterval(timer);
  }, []);
  return (
    <FlatList
      style={styles.page}
      data={requests}
      keyExtractor={({ sentAt, request }) => `${sentAt} ${request.url}`}
      renderItem={({ item: { request, response, failure, sentAt, endedAt } }) => (
        <View style={styles.request}>
          <Text style={styles.address}>
            {`${request.url}  ${response?.status ?? (failure ? '失败' : '…')}  ${endedAt ? `${endedAt - sentAt} ms` : ''}`}
          </Text>
          <Text style={styles.body}>{loggable(request.data)}</Text>
          <Text style={styles.body}>{loggable(response?.data ?? String(failure ?? ''))}</Text>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: statusBarHeight, backgroundColor: colors.white },
  request: {
    padding: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.silver,
  },
  address: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  body: { fontSize: 11, color: colors.darkGrey },
});
