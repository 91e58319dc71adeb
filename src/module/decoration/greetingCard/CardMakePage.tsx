import { Picture } from 'dovra-design/core';
import { PreColors } from 'pre_box';
import { StyleSheet, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { BasePage } from '@/component/page';
import { FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import type { CardPainting, WrittenCard } from '../activity/ActivityService';
import { CardStyles } from './CardStyles';
import { CardMakerForm } from './components/CardMakerForm';
import { CardSharePanel } from './components/CardSharePanel';

export interface CardMakeParams {
  rowData?: CardPainting;
}

interface State {
  makedGreetingCardObj?: WrittenCard;
}

class CardMakePage extends BasePage<CardMakeParams, State> {
  componentDidMount() {
    FunNativeUtils.sendTracker('/写下您的祝福语');
  }

  private back = () => leavePage(this.props.navigation);

  render() {
    const { makedGreetingCardObj: card } = this.state;
    const { picId, imageUrl } = BasePage.getParams<CardMakeParams>(this).rowData ?? {};
    return (
      <View style={CardStyles.container}>
        {BasePage.renderTitle(this, card ? '我的贺卡' : '写下您的祝福语', {
          style: styles.bar,
          onLeftClick: this.back,
        })}
        {card ? (
          <>
            <Picture aria-label="贺卡" source={{ uri: card.cardImageUrl }} style={CardStyles.container} />
            <CardSharePanel {...card} shareCallBack={() => BasePage.showToast(this, '分享成功')} />
          </>
        ) : (
          <CardMakerForm
            picId={picId}
            imageUrl={imageUrl}
            onMakingCallBack={(made) => this.setState({ makedGreetingCardObj: made })}
          />
        )}
        {BasePage.renderToast('bottom')}
      </View>
    );
  }
}

const styles = StyleSheet.create({ bar: { backgroundColor: PreColors.white } });

export default Page({ name: '写下您的祝福语' })(CardMakePage);
